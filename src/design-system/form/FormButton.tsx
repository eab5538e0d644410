import { Button, type ButtonProps } from '../kit/Button';
import { useForm } from './Form';

/** Sends the form, or shows what is missing. */
export const FormButton = (button: Omit<ButtonProps, 'onPress'>) => (
  <Button size="large" {...button} onPress={useForm().submit} />
);
