import { withoutQueries } from './withoutQueries';

const url = 'https://api.example/verify?code=secret';

it('reports failed requests without codes and tokens', () => {
  const { beforeSend, beforeSendTransaction, beforeBreadcrumb, beforeSendSpan } = withoutQueries;
  const request = { url, method: 'GET', headers: { 'x-cust-auth': 'secret' } };
  const reports = [
    beforeSend!({ type: undefined, request }, {}),
    beforeSendTransaction!({ type: 'transaction', request }, {}),
    beforeBreadcrumb!({ category: 'xhr', data: { url, status_code: 500 } }),
    beforeSendSpan!({ data: { url, 'http.query': 'code=secret' } } as never),
  ];
  for (const report of reports) {
    expect(JSON.stringify(report)).toContain('https://api.example/verify');
    expect(JSON.stringify(report)).not.toContain('secret');
  }
});
