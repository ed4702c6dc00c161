/**
 * What each route takes. A feature adds its own in a `params.ts` of its own:
 *
 *     declare module "@/navigation/routes/params" {
 *     	interface RouteParams {
 *     		ClientView: { clientId: string; displayPropertyId?: string };
 *     	}
 *     }
 *
 * A route without an entry takes nothing.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it
export interface RouteParams {}
