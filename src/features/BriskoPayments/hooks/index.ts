export { useSessionRiskEventMutation } from "./useSessionRiskEventMutation";
