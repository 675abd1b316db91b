/** What the riders of liability covers cost for each seat and year, by their ids. */
export const seatRiders: Record<string, number> = { 6: 10_000, 8: 10_000, 19: 10_000 }
