/** What a rider of a car's liability cover costs for each seat and year, by its id. */
export const seatRiders: Record<string, number> = { 6: 10_000, 8: 10_000 }
