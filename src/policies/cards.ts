interface Member {
  memberRole?: string
}
interface PolicyWithMembers {
  policyHolder?: Member | null
  insuredMembers?: readonly Member[] | null
}

/** One card for each insured person; the policy holder has none. */
export const convertPolicyCards = <Policy extends PolicyWithMembers>(
  policies: readonly Policy[] | null | undefined,
) =>
  (policies ?? []).flatMap((policy) =>
    (policy.insuredMembers ?? [])
      .filter(({ memberRole }) => memberRole !== policy.policyHolder?.memberRole)
      .map((member) => ({ ...policy, insuredMembers: [member] })),
  )
