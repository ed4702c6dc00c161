import { REALTIME_MESSAGE, type RealtimeMessage } from "./events";
import { RealtimeEventBus } from "./RealtimeEventBus";
import { ResponseSender } from "./ResponseSender";

test("a response that is refused during another one is requested again when that one is done", () => {
	const eventBus = new RealtimeEventBus();
	const sent: RealtimeMessage[] = [];
	const sender = new ResponseSender({
		messageSender: { sendMessage: (message) => void sent.push(message) },
		eventBus,
		logger: { log: () => undefined } as never,
		greeting: "Hi",
	});
	const hear = (...messages: RealtimeMessage[]) => {
		for (const message of messages) eventBus.broadcast(REALTIME_MESSAGE, { message });
	};
	const done = { type: "response.done", response: { output: [] } };
	const refusal = {
		type: "error",
		error: { code: "conversation_already_has_active_response" },
	};
	// The tool's result goes out while the service's own answer is still on its way here.
	sender.createResponse({ type: "TRIGGER_INFERENCE" });
	hear({ type: "response.created" }, refusal);
	expect(sent).toHaveLength(1);
	hear(done);
	expect(sent).toEqual([{ type: "response.create" }, { type: "response.create" }]);
	hear({ type: "response.created" }, done);
	expect(sent).toHaveLength(2);
	sender.tearDown();
});
