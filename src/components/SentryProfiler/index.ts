export { SentryProfiler } from "./SentryProfiler";
