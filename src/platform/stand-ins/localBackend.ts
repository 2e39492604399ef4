/** Where `npm start` serves the local backend. */
export const LOCAL_BACKEND_ORIGIN = 'http://127.0.0.1:4599';

export const LOCAL_GRAPHQL_URL = `${LOCAL_BACKEND_ORIGIN}/graphql`;

/** The build token that the local backend expects. It opens nothing else. */
export const LOCAL_API_TOKEN = 'local-build-token';
