import { reportFileName } from './reportFileName';

test.each(['https://a.example/reports/q1.pdf', 'https://a.example/q1.pdf?signature=a/b#page=2'])(
  '%s is kept as q1.pdf',
  (address) => expect(reportFileName(address)).toBe('q1.pdf'),
);
