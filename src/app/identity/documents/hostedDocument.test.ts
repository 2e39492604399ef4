import { hostedDocument } from './hostedDocument';

test.each([
  ['https://docs.s3.us-east-1.example.com/ids/a%20b.png?signature=x/y', 'docs', 'ids/a%20b.png'],
  ['https://docs.s3.example.com/a', 'docs', 'a'],
  ['http://docs.s3.example.com/a', '', ''],
  ['https://my.docs.s3.example.com/a', '', ''],
  ['https://s3.example.com/docs/a', '', ''],
])('%s lies in bucket "%s" under "%s"', (address, bucket, key) => {
  expect(hostedDocument('Passport', address, '"1"')).toMatchObject({ bucket, key, etag: '"1"' });
});

test.each([
  ['Driver’s License', 'LICENSE'],
  ['Passport', 'PASSPORT'],
  ['State ID Card', 'IDENTITY_CARD'],
  ['', 'LICENSE'],
])('"%s" is registered as %s', (label, documentType) => {
  expect(hostedDocument(label, '', undefined)).toMatchObject({ documentType });
});
