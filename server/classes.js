// What the server may store, and what a client may do with it. The game's own store reads the same list, so both refuse the same rows.
const rows = require('../content/rows.json');

const plain = ['Number', 'String', 'Boolean', 'Date', 'Array'];
const type = name => (plain.includes(name) ? { type: name } : { type: 'Pointer', targetClass: name });

module.exports = Object.entries(rows).map(([className, { may, fields }]) => ({
  className,
  fields: Object.fromEntries(Object.entries(fields).flatMap(([kind, names]) => names.split(' ').map(name => [name, type(kind)]))),
  classLevelPermissions: Object.fromEntries(
    ['get', 'find', 'count', 'create', 'update', 'delete', 'addField'].map(right => [right, may.split(' ').includes(right) ? { '*': true } : {}])),
}));
