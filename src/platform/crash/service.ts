/** A browser has no crash service. */
export const service = {
  log(_text: string) {},
  record(_error: unknown) {},
}
