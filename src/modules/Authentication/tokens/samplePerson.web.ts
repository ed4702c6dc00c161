import { settings } from "@/platform/settings";

/** Signs in to the stand-in service as its first sample person, until the app has a sign-in screen. */
export async function samplePersonsTokens() {
	const answer = await fetch(`${settings.HTTP_ENDPOINT}/api/tokens`, {
		method: "POST",
		headers: { "Content-Type": "application/json" },
		body: JSON.stringify({ login: "maya@greenfield.example", password: "garden-gate" }),
	});
	if (!answer.ok) return undefined;
	const { access_token: accessToken, refresh_token: refreshToken } = await answer.json();
	return { accessToken, refreshToken };
}
