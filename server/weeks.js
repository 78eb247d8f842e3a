// The weeks of the contest. They follow from the date, so nothing has to be kept, and all servers tell the same.
const { weeks, practice } = require(process.env.CONTEST || '../content/contest.json');

const hour = 3_600_000;

// Who was off the net at the last moment may still tell his total. After that the prizes stand.
const late = hour;

// With bought moves a win can bring more than any that was measured: the best came to three and a half times the average.
const luck = 5;

const startOf = eventId => (weeks.startHour + eventId * 7 * 24) * hour;
const endOf = eventId => startOf(eventId) + weeks.hours * hour;
const elementOf = eventId => weeks.elements[eventId % weeks.elements.length];
const date = time => ({ __type: 'Date', iso: new Date(time).toISOString() });
const oldest = () => Math.floor((Date.now() - startOf(0)) / (7 * 24 * hour)) - weeks.kept;

module.exports = {
  startOf,
  oldest,

  // Those that the game is told of. The last one is still to come.
  all: () => Array.from({ length: weeks.kept + 2 }, (_, index) => oldest() + index).map(eventId => ({
    objectId: `week${eventId}`, eventId, startAt: date(startOf(eventId)), endAt: date(endOf(eventId)),
    element: elementOf(eventId), rewards: weeks.rewards,
  })),

  // How much a new level can bring; nothing when the contest takes no totals now.
  mostPerLevel(eventId) {
    const counts = Number.isInteger(eventId) && startOf(eventId) <= Date.now() && Date.now() < endOf(eventId) + late;
    return counts ? luck * practice.piecesPerLevel[elementOf(eventId)] : 0;
  },
};
