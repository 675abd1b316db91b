/** Waits for the answer no longer than the time allows, in milliseconds. */
export const within = <Value>(time: number, answer: Promise<Value>, otherwise: Value): Promise<Value> =>
  Promise.race([
    answer,
    new Promise<Value>((resolve) => {
      setTimeout(() => resolve(otherwise), time)
    }),
  ])
