import { useSelector } from 'react-redux';

import { selectIsWoman } from '@dmrdev/valtry';

/** Drawn portraits that show what a photo should be like, and what not. */
const EXAMPLES = {
  man: {
    good: require('../../../../assets/images/examples/man-good.jpg'),
    blurred: require('../../../../assets/images/examples/man-blurred.jpg'),
    undressed: require('../../../../assets/images/examples/man-undressed.jpg'),
    sunglasses: require('../../../../assets/images/examples/man-sunglasses.jpg'),
  },
  woman: {
    good: require('../../../../assets/images/examples/woman-good.jpg'),
    blurred: require('../../../../assets/images/examples/woman-blurred.jpg'),
    undressed: require('../../../../assets/images/examples/woman-undressed.jpg'),
    sunglasses: require('../../../../assets/images/examples/woman-sunglasses.jpg'),
  },
};

/** Those of the member's own side. */
export const useExamples = () => EXAMPLES[useSelector(selectIsWoman) ? 'woman' : 'man'];
