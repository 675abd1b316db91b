/** International or within the country. */
export const TravelLocalEnum = { INTERNATIONAL: '1', DOMESTIC: '2' } as const
/** Who travels. */
export const TravelTypeEnum = { INDIVIDUAL: '1', GROUP: '2', FAMILY: '3' } as const
/** The way of the trip. */
export const TravelTypeWayEnum = { RETURN: '1', ONE_WAY: '2', MULTI_CITY: '3' } as const

/** The ways as the trip's form offers them: keys of their texts, and what the gateway calls them. */
export const TYPE_GOING = [
  { title: 'return', id: TravelTypeWayEnum.RETURN },
  { title: 'oneWay', id: TravelTypeWayEnum.ONE_WAY },
  { title: 'multiCity', id: TravelTypeWayEnum.MULTI_CITY },
] as const
