/** Starts to read who is signed in while the interface is still being built; the sign-in fills it. */
export function startEagerAuthCheck(): void {}
