type Post = { url: string; headers: Record<string, string>; body: string; failure: string };

/** Reads a text from a reply. Nothing of the request or the reply is told, only that it failed. */
export const postForText = async ({ failure, url, ...request }: Post, read: (reply: unknown) => unknown): Promise<string> => {
  const text = await fetch(url, { method: 'POST', ...request })
    .then((response) => response.json())
    .then(read)
    .catch(() => undefined);
  if (typeof text === 'string' && text) return text;
  console.log(failure);
  throw new Error(failure);
};
