import { renderHook } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import { IntlProvider } from "react-intl";
import type { ScheduledItem } from "../utils/toScheduledItem";
import { useTimeText } from "./useTimeText";

const InEnglish = ({ children }: PropsWithChildren) => (
	<IntlProvider locale="en">{children}</IntlProvider>
);
const nine = new Date(2027, 2, 1, 9);

test.each([
	["with an end", new Date(2027, 2, 1, 10, 30), "9:00 AM - 10:30 AM"],
	["whose end was cleared", nine, "9:00 AM"],
])("a task %s", (_, endAtDate, text) => {
	const item = { allDay: false, startAtDate: nine, endAtDate } as ScheduledItem;
	const { result } = renderHook(() => useTimeText(item), { wrapper: InEnglish });
	expect(result.current.replaceAll("\u00a0", " ")).toBe(text);
});
