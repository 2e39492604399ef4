import { zodResolver } from '@hookform/resolvers/zod';
import { screen, userEvent } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';
import { z } from 'zod';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { announcements } from '@/testing/announcements';
import { renderUi } from '@/testing/renderUi';
import { FormTextInput } from './FormTextInput';

const schema = z.object({
  name: z.string().min(2, 'Too short'),
  ein: z.string().length(10, 'Nine digits'),
});

function Example({ onValid }: { onValid: (values: z.infer<typeof schema>) => void }) {
  const { control, handleSubmit } = useForm({
    mode: 'all',
    resolver: zodResolver(schema),
    defaultValues: { name: '', ein: '' },
  });
  return (
    <>
      <FormTextInput control={control} name="name" label="Name" />
      <FormTextInput control={control} name="ein" label="EIN" mask="[00]-[0000000]" />
      <AppButton title="Save" onPress={() => void handleSubmit((values) => onValid(values))()} />
    </>
  );
}

test('holds an error back until the field is left or the form is submitted', async () => {
  const onValid = jest.fn();
  await renderUi(<Example onValid={onValid} />);
  const save = () => userEvent.press(screen.getByRole('button', { name: 'Save' }));

  await userEvent.type(screen.getByLabelText('Name'), 'A', { skipBlur: true });
  expect(screen.queryByRole('alert')).toBeNull();

  await userEvent.type(screen.getByLabelText('Name'), '');
  expect(await screen.findByRole('alert')).toHaveTextContent('Too short');

  await save();
  expect(await screen.findByText('Nine digits')).toBeOnTheScreen();
  expect(announcements()).toEqual(['Too short', 'Nine digits']);
  expect(screen.getByHintText('Too short')).toBe(screen.getByLabelText('Name'));

  await userEvent.type(screen.getByLabelText('Name'), 'l');
  await userEvent.type(screen.getByLabelText('EIN'), '123456789');
  await save();
  expect(onValid.mock.calls).toEqual([[{ name: 'Al', ein: '12-3456789' }]]);
  expect(screen.queryByRole('alert')).toBeNull();
});
