/*
 * Checks that a value put into a path stays one part of it, and that a document's link can't climb
 * above the download path.
 */
import { ClaimEndPointEnum, MGMFlowEnum, RenewalFlowEnum } from './endPoints'
import { pathTo, pathToFile } from './path'

// "$&" would mean the matched text in a replacement string; it is encoded to %24%26 before it goes
// in.
test.each([
  [MGMFlowEnum.ReferralCode, 'AB12', '/referral-program/referrer/AB12'],
  [MGMFlowEnum.ReferralCode, 'R&D/ă?', '/referral-program/referrer/R%26D%2F%C4%83%3F'],
  [RenewalFlowEnum.CheckRenewAbility, 'P/1', '/renew/renewability-check/P%2F1'],
  [ClaimEndPointEnum.UploadAdditionalDocument, 12, '/claim/details/12/documents'],
  [ClaimEndPointEnum.UploadAdditionalDocument, '$&', '/claim/details/%24%26/documents'],
])('%s takes "%s" as one part', (endPoint, value, path) => {
  expect(pathTo(endPoint, value)).toBe(path)
})

test.each(['..', '.', '../..', '..\\..'])('"%s" leads nowhere else', (value) => {
  // Parsing as a URL resolves dot segments, which comparing texts wouldn't show.
  const { pathname } = new URL(pathTo(MGMFlowEnum.ReferralCode, value), 'https://backend.example')
  expect(pathname).toMatch(/^\/referral-program\/referrer\/[^/]+$/)
})

// Parts are decoded before they are encoded, so "card%201" isn't encoded twice. Steps up are
// dropped, not resolved: "policies" stays.
test.each([
  ['policies/2024/card 1.pdf', '/dms/download/file/policies/2024/card%201.pdf'],
  ['policies/card%201.pdf', '/dms/download/file/policies/card%201.pdf'],
  ['/policies/../../user/profile', '/dms/download/file/policies/user/profile'],
  ['%2e%2e/user/profile', '/dms/download/file/user/profile'],
  ['100%.pdf?a=1#b', '/dms/download/file/100%25.pdf%3Fa%3D1%23b'],
])('the document "%s" lies at %s', (link, path) => {
  expect(pathToFile(link)).toBe(path)
})
