// What goes, and what the server clears by itself because it only grows.
const rows = require('../../content/rows.json');
const weeks = require('../weeks');

const day = 24 * 3_600_000;
const days = Number(process.env.LOG_DAYS || 90);

// Nobody asks for these rows but the owner. Who has agreed to what, and what was sold, he may have to show later.
const logs = Object.keys(rows).filter(className => rows[className].may === 'create' && !['Consent', 'IAPs'].includes(className));

// One statement for all rows: by the SDK each would be fetched first, and then removed by itself.
exports.remove = ({ config }, className, where) =>
  config.database.destroy(className, where).catch(error => { if (error.code !== Parse.Error.OBJECT_NOT_FOUND) throw error; });

Parse.Cloud.define('clearOld', async request => {
  await exports.remove(request, 'CompetitionScore', { eventId: { $lt: weeks.oldest() } });
  const createdAt = { $lt: { __type: 'Date', iso: new Date(Date.now() - days * day).toISOString() } };
  for (const className of logs) await exports.remove(request, className, { createdAt });
}, { requireMaster: true });
