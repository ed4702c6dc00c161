import { box, circle, type Shape } from "@/components/Picture";

const giftRibbon: Shape[] = [
	{ path: box(66, 42, 20, 146, 0), fill: "yellow" },
	{
		path: "M76 78c-10-20-34-24-34-8s22 14 34 8zM76 78c10-20 34-24 34-8s-22 14-34 8z",
		fill: "green",
	},
	{ path: circle(76, 78, 7), fill: "white" },
];

/** A blank gift card. */
export const blankGiftCard: Shape[] = [
	{ path: box(26, 52, 240, 146, 14), fill: "greyBlue--light" },
	{ path: box(18, 42, 240, 146, 14), fill: "white" },
	...giftRibbon,
	{ path: box(130, 136, 104, 10, 5), fill: "greyBlue--lightest" },
	{ path: box(130, 154, 72, 10, 5), fill: "greyBlue--lightest" },
];

const calendarDays = [0, 1, 2].flatMap((row) =>
	[0, 1, 2, 3, 4].map((column): Shape => {
		const isFree = row === 1 && column < 3;
		return {
			path: box(64 + column * 34, 98 + row * 32, 22, 20, 4),
			fill: isFree ? "green" : "greyBlue--lightest",
		};
	}),
);

/** A calendar whose next months are free. */
export const freeMonthsCalendar: Shape[] = [
	{ path: box(40, 34, 205, 172, 14), fill: "white" },
	{ path: "M54 34h177a14 14 0 0 1 14 14v32H40V48a14 14 0 0 1 14-14z", fill: "yellow" },
	{ path: box(80, 20, 10, 30, 5), fill: "greyBlue--light" },
	{ path: box(195, 20, 10, 30, 5), fill: "greyBlue--light" },
	...calendarDays,
];
