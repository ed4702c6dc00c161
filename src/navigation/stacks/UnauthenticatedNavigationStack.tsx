import { createStack } from "./screens";

/** The screens that a signed-out person can reach. */
export const UnauthenticatedNavigationStack = createStack(["signIn"]);
