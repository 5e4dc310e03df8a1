/** The screens of this subject, which a browser loads together after the first screen. */
export { ForgotPassword } from './ForgotPassword';
export { ResetPassword } from './ResetPassword';
export { SignIn } from './SignIn';
export { SignUp } from './SignUp';
