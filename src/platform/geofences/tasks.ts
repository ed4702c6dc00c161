/** The phone starts the script's tasks by these names, also after an update: they must never change. */
export const FENCES = "brisko-geofences";
export const CHECKS = "brisko-geofence-checks";
