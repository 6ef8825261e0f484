const SECRETS = ['reset_password_token', 'confirmation_token', 'sms_confirmation_token', 'guest_secret'];

const names = `(${SECRETS.join('|')})`;
const parameters = new RegExp(`${names}=[^&#]*`, 'g');
// In an address that is itself the value of a parameter: "=" reads "%3D" there, "&" and "#" read "%26" and "%23".
const encodedParameters = new RegExp(`${names}%(?:25)*3D(?:(?!%(?:25)*2[36])[^&#])*`, 'gi');

/** An address for the crash log, without the values that would let others act for the person. */
export const withoutSecrets = (address: string) =>
  address.replace(parameters, '$1=').replace(encodedParameters, '$1=');

/** The same for a record, as JSON. */
export const jsonWithoutSecrets = (record: object) =>
  JSON.stringify(record, (name, value: unknown) => {
    if (SECRETS.includes(name)) return undefined;
    return typeof value === 'string' ? withoutSecrets(value) : value;
  });
