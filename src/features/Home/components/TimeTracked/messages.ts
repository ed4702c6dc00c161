const id = "features.Home.components.TimeTracked";

export const messages = {
	thisWeek: { id: `${id}.thisWeek`, defaultMessage: "This week" },
	viewTimesheet: { id: `${id}.viewTimesheet`, defaultMessage: "View timesheet" },
	totalCompletedTime: { id: `${id}.totalCompletedTime`, defaultMessage: "Total completed time" },
};
