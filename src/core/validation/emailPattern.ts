/** An e-mail address whose last label has two or three characters. Takes linear time. */
export const emailPattern = /^\w+(?:[.+-]\w+)*@\w+(?:[.-]\w+)*\.\w{2,3}$/;
