import type { Text } from './subCategories.ts'

interface Package {
  id: string
  name: string
  /** For each person, before and after the discount. */
  premium: number
  discountedPremium: number
  sumInsured: number
}

/** What shop owners can add for those who work for them. */
export const employeePackages = {
  riderId: '20',
  name: ['Health & accident for employees', 'Sức khỏe và tai nạn cho nhân viên'] as Text,
  options: [
    { id: 'SEP-E1', name: 'Option 1', premium: 250_000, discountedPremium: 200_000, sumInsured: 20_000_000 },
    { id: 'SEP-E2', name: 'Option 2', premium: 450_000, discountedPremium: 360_000, sumInsured: 50_000_000 },
  ] satisfies Package[],
}

/** What a package costs for all who work in a shop. */
export const packagePremium = (packageId: unknown, employees: unknown) =>
  (employeePackages.options.find(({ id }) => id === packageId)?.discountedPremium ?? 0) *
  (Number(employees) || 0)
