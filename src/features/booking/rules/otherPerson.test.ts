import type { OtherPerson } from '../state/types';
import { otherPersonErrors } from './otherPerson';

const phone = { country: 'LY', text: '0912345678', international: '+218912345678' };
const zeinab: OtherPerson = { firstName: 'زينب', lastName: 'Ali 2', phone, age: '67', gender: 'F' };

test.each([
  [{ age: '110' }, []],
  [{ age: '٠٫٥ ' }, []],
  [{ age: '111' }, ['age']],
  [{ age: '-1' }, ['age']],
  [{ age: '6y' }, ['age']],
  [{ firstName: '123', lastName: '1.5' }, ['firstName', 'lastName']],
  [{ phone: { ...phone, international: '' } }, ['phone']],
])("another person's details with %j are wrong in the fields %j", (changed, wrong) => {
  const errors = Object.entries(otherPersonErrors({ ...zeinab, ...changed }));
  expect(errors.filter(([, message]) => message).map(([name]) => name)).toEqual(wrong);
});
