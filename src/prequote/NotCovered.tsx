/*
 * One shared list of vehicles, shown for either car cover.
 */
import { NotCoveredVehicles } from '@/cars'

export const NotCoveredByLiability = () => <NotCoveredVehicles cover="carLiability" />
export const NotCoveredByDamage = () => <NotCoveredVehicles cover="carDamage" />
