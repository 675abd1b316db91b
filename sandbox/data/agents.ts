interface Agent {
  name: string
  email: string
  isDisabled?: boolean
  /** Sells only these products. */
  productIds?: string[]
  /** Sells without a supervisor. */
  isTrusted?: boolean
  /** The customer can't do without this agent any more. */
  isFixed?: boolean
}

/** Who sells policies and may collect the premium, by code. */
export const agents: Record<string, Agent> = {
  DR10001: { name: 'Trịnh Công Hậu', email: 'conghau@example.com' },
  DR10002: { name: 'Lưu Bích Ngọc', email: 'bichngoc@example.com', isTrusted: true },
  DR10003: { name: 'Tạ Đình Phúc', email: 'dinhphuc@example.com', isDisabled: true },
  DR10004: { name: 'Hồ Thanh Mai', email: 'thanhmai@example.com', productIds: ['20001'] },
  DR10005: { name: 'Đoàn Văn Kiệt', email: 'vankiet@example.com', isTrusted: true, isFixed: true },
}

/** Who confirms what agents sell, by code. */
export const supervisors: Record<string, string> = { QC2001: 'Mai Phương Thảo' }
