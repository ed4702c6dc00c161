export { useCurrentRoute, useNavigationRefState } from "./useCurrentRoute";
