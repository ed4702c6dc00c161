import { isNetworkFailure } from "@/utils/network";
import { reportInterruptedResponses } from "./interruptedResponses";

test.each([
	"java.net.SocketException: Software caused connection abort",
	"java.net.ProtocolException: unexpected end of stream",
	"Se ha perdido la conexión de red.",
])("a response that breaks off counts as none: %s", async (message) => {
	const broken = { text: () => Promise.reject(new Error(message)) } as unknown as Response;
	const answer = await reportInterruptedResponses(async () => broken)("https://service.example");
	const error = await answer.text().catch((reason) => reason);
	expect(isNetworkFailure(error)).toBe(true);
});
