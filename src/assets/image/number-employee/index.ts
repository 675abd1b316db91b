// Written by scripts/pictures/draw.mjs.
export { default as employeeMainImage } from './employee-main.svg'
export { default as employeeHeaderImage } from './employee-header.svg'
export { default as employeeIcon } from './employee-icon.svg'
export { default as employeeImageBanner } from '../employee-image-banner/employee-image-banner.svg'
export { default as shieldCompany } from '../shield-company/shield-company.svg'
export { default as contactHotlineCompanyBannerImage } from '../contact-hotline-company-banner/contact-hotline-company-banner.svg'
