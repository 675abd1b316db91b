interface Agent {
  name: string
  email: string
  isDisabled?: boolean
}

/** Who sells policies and may collect the premium, by code. */
export const agents: Record<string, Agent> = {
  DR10001: { name: 'Trịnh Công Hậu', email: 'conghau@example.com' },
  DR10002: { name: 'Lưu Bích Ngọc', email: 'bichngoc@example.com' },
  DR10003: { name: 'Tạ Đình Phúc', email: 'dinhphuc@example.com', isDisabled: true },
}

/** Who confirms what agents sell, by code. */
export const supervisors: Record<string, string> = { QC2001: 'Mai Phương Thảo' }
