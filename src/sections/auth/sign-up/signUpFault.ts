import { isValidEmail } from '@/data/rules/formats';

export interface SignUpForm {
  email: string;
  firstname: string;
  lastname: string;
  password: string;
}

/** What to tell first about a form that can't be sent yet. */
export const signUpFault = ({ email, firstname, lastname, password }: SignUpForm) => {
  if (!email || !firstname || !lastname || !password) return 'All fields are required';
  if (!isValidEmail(email)) return 'E-mail is invalid format';
  if (password.length < 6) return 'Password should be at least 6 symbols';
  return undefined;
};
