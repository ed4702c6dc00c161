import { render, screen } from "@testing-library/react-native";
import type { ComponentProps } from "react";
import { IntlProvider } from "react-intl";
import { ActivityFeed } from "./ActivityFeed";

jest.mock("./useOpenActivityFeedItem", () => {
	const open = () => undefined;
	return { useOpenActivityFeedItem: () => open };
});
jest.mock("@/hooks/useOnboardingState", () => ({ useOnboardingState: () => [{}] }));

type Item = NonNullable<ComponentProps<typeof ActivityFeed>["items"]>[number];

test("an older entry's age is updated when a new one comes", () => {
	jest.useFakeTimers({ now: Date.parse("2026-07-01T10:00:00Z") });
	const createItem = (id: string, performedAt: string) =>
		({ id, performedAt, performedBy: "Vera", action: "paid" }) as Item;
	const feedWith = (...items: Item[]) => (
		<IntlProvider locale="en">
			<ActivityFeed items={items} loading={false} />
		</IntlProvider>
	);
	render(feedWith(createItem("1", "2026-07-01T09:58:00Z")));
	expect(screen.getByText("2 minutes ago")).toBeTruthy();
	jest.setSystemTime(Date.parse("2026-07-01T11:00:00Z"));
	screen.rerender(
		feedWith(createItem("2", "2026-07-01T11:00:00Z"), createItem("1", "2026-07-01T09:58:00Z")),
	);
	expect(screen.getByText("now")).toBeTruthy();
	expect(screen.getByText("1 hour ago")).toBeTruthy();
	jest.useRealTimers();
});
