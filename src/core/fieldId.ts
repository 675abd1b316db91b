/** "insuredFullName_2" is the field "insuredFullName" at place 2; any other ending belongs to the name itself. */
export function readFieldId(id: string) {
  const [, kind = id, place] = /^(.+)_(\d+)$/.exec(id) ?? []
  return { kind, place: place === undefined ? undefined : Number(place) }
}

export const fieldIdOf = <Kind extends string>(kind: Kind, place?: number) =>
  place === undefined ? kind : (`${kind}_${place}` as const)
