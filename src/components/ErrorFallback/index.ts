export { ErrorFallback } from "./ErrorFallback";
export { ErrorBoundary, ScreenErrorBoundary } from "./ScreenErrorBoundary";
