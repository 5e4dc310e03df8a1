interface Verification {
  emailCodeShown: boolean;
  idDone: boolean;
  allDone: boolean;
}

type Variant = 'primary' | 'secondary';

/** Which button of the last step stands out: at most one, the next thing to do. */
export const verificationVariants = ({
  emailCodeShown,
  idDone,
  allDone,
}: Verification): { camera: Variant; activate: Variant } => ({
  camera: emailCodeShown || idDone ? 'secondary' : 'primary',
  activate: !emailCodeShown && idDone && !allDone ? 'primary' : 'secondary',
});
