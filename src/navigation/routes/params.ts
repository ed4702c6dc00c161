/**
 * The parameters of each route. A feature declares its own in a `params.ts`:
 *
 *     declare module "@/navigation/routes/params" {
 *     	interface RouteParams {
 *     		ClientView: { clientId: string; displayPropertyId?: string };
 *     	}
 *     }
 *
 * A route without an entry has no parameters.
 */
// biome-ignore lint/suspicious/noEmptyInterface: features add their routes
export interface RouteParams {}
