type Answer = Response | Promise<Response>;

export const json = (body: unknown, status = 200) =>
  new Response(JSON.stringify(body), { status, headers: { 'Content-Type': 'application/json' } });

/** Answers every request of the test, and gives the list in which it notes them. */
export function fakeServer(answer: (url: string, init: RequestInit) => Answer) {
  const requests: { url: string; method?: string; headers: Record<string, string>; body: unknown }[] = [];
  globalThis.fetch = (async (url: string, init: RequestInit = {}) => {
    requests.push({
      url,
      method: init.method,
      headers: { ...init.headers } as Record<string, string>,
      body: init.body,
    });
    return answer(url, init);
  }) as typeof fetch;
  return requests;
}
