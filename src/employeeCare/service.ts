/*
 * Sends a company's enquiry about employee care to the backend and resolves to what answerOf makes
 * of the reply, whose type leaves success optional.
 */
import { answerOf, ContactEndPointEnum, http, type Answer } from '@/backend'

interface EmployeeCareLead {
  companyName: string
  contactPerson: string
  /** With its country code. */
  contactPhone: string
  employeeNumber: number
  beneficiaryOption?: string
  description: string
}

export const submitFormEmployeeCare = async (lead: EmployeeCareLead) =>
  answerOf(
    await http.user.post<Answer<{ success?: boolean }>>(ContactEndPointEnum.SubmitContactEmployee, lead),
  )
