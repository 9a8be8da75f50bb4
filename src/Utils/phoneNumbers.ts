/** Only a missing code becomes Vietnam's. */
export const getFullPhoneNumber = (code?: string | null, phoneNumber?: string | null) =>
  (code ?? '+84') + (phoneNumber ?? '').replace(/^0/, '');
