/** A render error stays uncaught, so that it fails the test that meets it. */
export { Fragment as RenderErrorBoundary } from 'react';
