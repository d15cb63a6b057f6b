// Lengths in points; times in milliseconds, from the page's first drawing unless told.

export const INITIAL_SIZE_IMAGE = 40;
export const INITIAL_SCALE_IMAGE = 10.825;

// The pictures fly in…
export const ANIMATION_1_DELAY = 150;
export const ANIMATION_1_DURATION = 900;
export const ANIMATION_1_SCALE_IMAGE = 2;
export const CONTROL_POINT_1 = { x: 60, y: -300 };
export const CONTROL_POINT_2 = { x: -60, y: 300 };
// …meet, this long after that…
export const ANIMATION_2_DELAY = 110;
export const ANIMATION_2_DURATION = 200;
// …shrink, this long after that…
export const ANIMATION_3_DELAY = 201;
export const ANIMATION_3_DURATION = 150;
// …while they move to their place together.
export const ANIMATION_4_IMAGE_TRANSLATE_DELAY = 1561;
export const ANIMATION_4_IMAGE_TRANSLATE_DURATION = 300;
export const CONTROL_POINT = { x: 10, y: 200 };

export const ANIMATION_TEXT_1_DELAY = 1661;
export const ANIMATION_TEXT_2_DELAY = 2161;
export const ANIMATION_AMOUNT_DELAY = 2411;
export const ANIMATION_BUTTONS_DELAY = 2661;
