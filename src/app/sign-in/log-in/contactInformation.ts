export function checkContactInformationIsMobileNumber(text: string) {
  return /^(?:\+1)?[0-9]{10}$/.test(text);
}

function sanitizePhoneNumber(text: string) {
  return text.replace(/^\+/, '');
}

/** How the backend's credentials name the user. */
export function contactCredential(contactInformation: string) {
  const contact = contactInformation.trim();
  return checkContactInformationIsMobileNumber(contact)
    ? { phoneNumber: sanitizePhoneNumber(contact) }
    : { email: contact };
}
