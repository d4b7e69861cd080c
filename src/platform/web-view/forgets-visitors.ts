/** Whether the sites that a private page has shown know its visitor no more once it is closed. */
export const forgetsVisitors = true;
