import { Spinner } from '@/design-system/components/Spinner';

export const ProductSkeleton = () => <Spinner />;
