import { routesAt } from "../routes";
import { createStack } from "./screens";
import { useFetchAhead } from "./useFetchAhead";

const places = ["signIn"] as const;
const Stack = createStack(places);
const screens = routesAt(places);

/** The screens that a signed-out person can reach. */
export function UnauthenticatedNavigationStack() {
	useFetchAhead(screens);
	return <Stack />;
}
