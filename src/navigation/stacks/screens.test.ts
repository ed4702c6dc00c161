import { type Place, routePlaces } from "../routes";
import { LOGGING_OUT_ROUTE, MAIN_TABS_ROUTE } from "../routes/names";
import { createStack } from "./screens";

test("every route of every stack has its screen", () => {
	const places = new Set<Place>(Object.values(routePlaces).flat());
	const own = { [MAIN_TABS_ROUTE]: () => null, [LOGGING_OUT_ROUTE]: () => null };
	expect(() => createStack([...places], undefined, own)).not.toThrow();
});
