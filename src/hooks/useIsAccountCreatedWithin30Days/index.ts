export { useIsAccountCreatedWithin30Days } from "./useIsAccountCreatedWithin30Days";
