// Jest takes a worker that needs over half a second to end for one that leaks, and Node spends that long on freeing a
// worker's heap. So it ends at once when nothing is left to do. A timer or socket left open is still reported.
process.once('beforeExit', () => process.exit());
