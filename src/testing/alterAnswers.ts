/** Has the backend carry an operation out, and edits its data on the way back to the app. */
export function alterAnswers<Data>(operation: string, alter: (data: Data) => void) {
  const serve = globalThis.fetch;

  globalThis.fetch = async (url, init) => {
    const response = await serve(url, init);
    if (!String(init?.body).includes(operation)) return response;
    const answer: { data: Data } = await response.json();
    alter(answer.data);
    return Response.json(answer);
  };
}
