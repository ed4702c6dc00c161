import { createIntl } from "react-intl";
import { getClientName } from "./sessionDetails";
import { splitTranscript } from "./views/ReceptionistConversation/splitTranscript";

const { formatMessage } = createIntl({ locale: "en" });

test.each([
	[{ client: { id: "1", name: "Harriet" } }, "Harriet"],
	[{ client: null }, "Unknown client"],
	[{ conversation: { with: { id: null, name: "UNKNOWN" } } }, "Unknown client"],
	[{ conversation: { with: null } }, "Unknown client"],
	[{ message: null, subject: "Hours" }, "Website visitor"],
])("%j is called %s", (origin, name) => {
	expect(getClientName(origin as Parameters<typeof getClientName>[0], formatMessage)).toBe(name);
});

test("a transcript is split where the speakers change", () => {
	expect(splitTranscript("noise AI:  Hello \nUser: AI: Bye", formatMessage)).toEqual([
		{ user: "Receptionist", message: "Hello" },
		{ user: "Client", message: "" },
		{ user: "Receptionist", message: "Bye" },
	]);
});
