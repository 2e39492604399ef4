/*
 * Checks the details or the document that a user hands in and decides how their identity check
 * will end. submitIdentity works while details are awaited and registerDocument while a document
 * is. Both refuse bad input by throwing before they change anything, then pass the outcome to
 * startIdentityCheck. That outcome may ask for more, which opens one of the two again.
 */
import type { DwollaCustomerInput, HostedDocumentInput, KycState } from '../generated/schema.ts';
import { found, invalid } from './refuse.ts';
import type { User, World } from './types.ts';
import { startIdentityCheck } from './users.ts';

const ADULT_AGE = 18;
const STATES_AWAITING_DETAILS: KycState[] = [
  'ACTIVE_HAS_NOT_COMPLETED_KYC',
  'INFORMATION_REQUIRED',
];

type Formats = [field: keyof DwollaCustomerInput, name: string, format: RegExp][];

const PERSONAL_FORMATS: Formats = [
  ['firstName', 'first name', /\S/],
  ['lastName', 'last name', /\S/],
  ['phoneNumber', 'phone number', /^\(\d{3}\) \d{3}-\d{4}$/],
  ['ssn', 'SSN', /^\d{9}$/],
  ['dob', 'date of birth', /^\d\d?\/\d\d?\/\d{4}$/],
  ['address1', 'address', /\S/],
  ['city', 'city', /\S/],
  ['addressState', 'state', /^[A-Z]{2}$/],
  ['zipcode', 'postal code', /^\d{5}$/],
];

const BUSINESS_FORMATS: Formats = [
  ['businessName', 'business name', /\S/],
  ['ein', 'EIN', /^\d{2}-\d{7}$/],
  ['businessClassification', 'business classification', /\S/],
  ['businessType', 'business type', /^(soleProprietorship|corporation|llc|partnerShip)$/],
];

function checkDetails(details: DwollaCustomerInput) {
  const formats = [
    ...PERSONAL_FORMATS,
    ...(details.category === 'BUSINESS' ? BUSINESS_FORMATS : []),
  ];
  for (const [field, name, format] of formats) {
    // A missing field is tested as an empty text, which none of the formats accepts, so each
    // listed field is required.
    if (!format.test(String(details[field] ?? ''))) invalid(`${name} is invalid`);
  }

  const [month = 0, day = 0, year = 0] = String(details.dob).split('/').map(Number);
  // Date rolls an impossible day over into another month, so a changed month gives it away:
  // 2/31/2000 becomes 2 March, and month 13 becomes January.
  if (new Date(year, month - 1, day).getMonth() !== month - 1) invalid('date of birth is invalid');
  // Someone who turns 18 today passes, because midnight today is not later than now.
  if (new Date(year + ADULT_AGE, month - 1, day) > new Date()) {
    invalid(`investors must be at least ${ADULT_AGE} years old`);
  }
}

/** A PO box is sent back for more information, and an SSN that ends in 0000 needs a document. */
function outcomeOf({ address1, ssn }: DwollaCustomerInput): KycState {
  if (/\bP\.? ?O\.? Box\b/i.test(address1 ?? '')) return 'INFORMATION_REQUIRED';
  return ssn?.endsWith('0000') ? 'DOCUMENTATION_REQUIRED' : 'ACTIVE_HAS_COMPLETED_KYC';
}

export function submitIdentity(user: User, details: DwollaCustomerInput, updatesUser: boolean) {
  if (!STATES_AWAITING_DETAILS.includes(user.kycState)) invalid('no details are being asked for');
  checkDetails(details);

  const { firstName, lastName, address1, address2, city, addressState: state, zipcode } = details;
  const address = { address1, address2, city, state, zipcode };
  Object.assign(user.customer.address, address);
  // The customer record takes the address either way. The user's own name and address change only
  // on request.
  if (updatesUser) {
    Object.assign(user, { firstName, lastName });
    Object.assign(user.address, address);
  }
  startIdentityCheck(user, outcomeOf(details));
}

/** A blurred document is asked for again, and the same picture is not taken twice. */
export function registerDocument(world: World, user: User, document: HostedDocumentInput) {
  if (user.kycState !== 'DOCUMENTATION_REQUIRED') invalid('no document is being asked for');

  // Another user's upload is left out here, so its bucket and key end in "Document not found".
  const stored = world.uploads.filter(({ owner, etag }) => owner === user && etag);
  const upload = found(
    stored.find(({ bucket, key }) => bucket === document.bucket && key === document.key),
    'Document',
  );
  if (document.etag && document.etag !== upload.etag) invalid('etag does not match the document');
  // The etag is compared, not the key, so a picture stored again under a new key is refused too. A
  // blurred picture also counts once it is registered.
  if (stored.some(({ isRegistered, etag }) => isRegistered && etag === upload.etag)) {
    invalid('this document has already been uploaded');
  }

  upload.isRegistered = true;
  startIdentityCheck(
    user,
    upload.isBlurred ? 'DOCUMENTATION_REQUIRED' : 'ACTIVE_HAS_COMPLETED_KYC',
  );
}
